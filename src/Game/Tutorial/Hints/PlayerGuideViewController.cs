namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A hint on the screen. Closing it passes its point for good.</summary>
public class PlayerGuideViewController : Component, IInterfaceElement
{
    public string pointName { get; set; } = "";

    public void close()
    {
        Input.Current.Pointer.SpendClick();
        Object.SetActive(false);
        PassPoint();
        Destroy();
    }

    protected void PassPoint()
    {
        if (!PlayerGuideManager.Instance.isPointSaved(pointName))
        {
            PlayerGuideManager.Instance.saveGuideDataPoint(pointName);
        }
    }
}

/// <summary>A hint that is part of its window, and so must look for itself whether it is still wanted.</summary>
public sealed class ShowShopHint : PlayerGuideViewController
{
    public Button btn_close { get; set; } = null!;

    protected override void OnStarted()
    {
        btn_close.Click.Add(close);
        Object.SetActive(!PlayerGuideManager.Instance.isPointSaved(pointName));
    }
}
