namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public sealed partial class SkinItem
{
    /// <summary>Opens the wheel of fortune, whose prize may be this costume.</summary>
    public void WatchAd()
    {
        var accounts = AccountDataManager.Instance;
        accounts.ReFreshDayFirstReward();
        PopupWindowManager.Instance.showPopupWindow<TrunTablePanel>()?.OnGetAward = () =>
            Refresh(isSelected: Frame.ActiveSelf, isWorn: accounts.GetJob((Job_Type)SkinConfig.heroSkinType)?.skinId == SkinConfig.ID);
    }
}
