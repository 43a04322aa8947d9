namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Shows notices that must not overwrite each other one after another, half a second apart.</summary>
public sealed class TipWindowManager : BehaviourSingleton<TipWindowManager>
{
    private const float Pause = 0.5f;

    private readonly Queue<TipWndData> allTipWindows = new();
    private readonly List<string> untold = [];

    public TipWndData? current { get; private set; }

    public void Init()
    {
        var changes = DataChangeBroadcast.Instance;
        Subscribe(DataChangeType.OnGetCardTips, "GetCardNum", CardQueneWindow.Mode.GET);
        Subscribe(DataChangeType.OnLossCardTip, "LossCardNum", CardQueneWindow.Mode.lOSS);
        Subscribe(DataChangeType.OnUpgradeCardTip, "UpgradeCardNum", CardQueneWindow.Mode.UPGRADE);

        void Subscribe(DataChangeType type, string titleKey, CardQueneWindow.Mode mode) => changes.Subscribe(type, (_, objs) =>
        {
            var ids = (List<int>)objs[0];
            PushTip<CardQueneWindow>(ids, TextForm.Fill(LocalizationManager.Instance.GetString(titleKey), ids.Count), mode);
        });
    }

    /// <summary>
    /// A short notice from the rules. There is room for one tip only, so those of one moment share a strip, and they wait
    /// for cards that are being shown.
    /// </summary>
    public void Tell(string text)
    {
        if (!untold.Contains(text))
        {
            untold.Add(text);
        }

        TimerManager.Instance.addDelayTimerf(0, _ => TellAll(), this);
    }

    /// <summary>Queues a tip of a window class with its arguments.</summary>
    public void PushTip<T>(params object[] objs) where T : QueneTipWindow
    {
        allTipWindows.Enqueue(new TipWndData(objs, tip =>
        {
            if (PopupWindowManager.Instance.showTipsWindow<T>() is not { } window)
            {
                return false;
            }

            window.data = tip;
            return true;
        }));
        ShowNextWindow();
    }

    /// <summary>A tip is over, however it ended; each one is reported once.</summary>
    internal void Release(TipWndData tip)
    {
        if (tip == current)
        {
            TimerManager.Instance.addDelayTimerf(Pause, _ => OnNextTimer());
        }
    }

    private void OnNextTimer()
    {
        current = null;
        ShowNextWindow();
        TellAll();
    }

    private void TellAll()
    {
        if (current is null && untold.Count > 0)
        {
            PopupWindowManager.Instance.ShowTipStr(string.Join("，", untold));
            untold.Clear();
        }
    }

    private void ShowNextWindow()
    {
        while (current is null && allTipWindows.TryDequeue(out var next))
        {
            current = next;
            if (!next.Show())
            {
                current = null;
            }
        }
    }
}
