namespace Dusmere.Social;

using Dusmere.Events;
using Dusmere.Game;

public sealed partial class OrvNativeShare
{
    partial void ListenToTreasures() => EventCenter.instance.AddListener<EventGetTreasure>(ExcuteGetTreasure);

    private void ExcuteGetTreasure(EventGetTreasure e)
    {
        SharePopWnd<UIShare>(LocalizationManager.Instance.GetString("GetTreasure"))?.setInfo(e.Item.Id);
        Debug.Log("弹出了一个分享页面");
    }
}
