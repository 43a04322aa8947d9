namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>How near the boss is to waking: a ribbon that fills with the floor's kills and ends at his portrait.</summary>
public sealed class BossProgress : Component, IFrameHook, IInterfaceElement
{
    public const float FillTime = 0.4f;

    private const int Lines = 2;
    private const Ease ProgressSpeedCurve = Ease.InOutQuad;

    private Exploration? visit;
    private int line = 1;

    public Image Progress_bar { get; set; } = null!;

    /// <summary>Copied once between every two kills.</summary>
    public SceneObject ColumnLine { get; set; } = null!;

    /// <summary>Rides on the edge of the filling.</summary>
    public SceneObject EffectContainer { get; set; } = null!;

    public SceneObject Progress_BackLight3 { get; set; } = null!;

    public Image BossIcon { get; set; } = null!;

    public Color SleepColor { get; set; } = Color.White;

    /// <summary>Pulled down over the portrait's eyes while he sleeps.</summary>
    public SceneObject Nightcap { get; set; } = null!;

    public LocalizedText Caption { get; set; } = null!;

    /// <summary>
    /// The slip on which the boss, once awake, says which rule he is going to break. It lies among the panels, clear of the cells.
    /// </summary>
    public SceneObject Warning { get; set; } = null!;

    public LocalizedText Talk { get; set; } = null!;

    private int Need => visit!.Floor.needKillNum;

    /// <summary>Shows the bar as the player saw it last.</summary>
    public void Show(Exploration exploration)
    {
        visit = exploration;
        for (int kill = 1; kill < Need; kill++)
        {
            var tick = ColumnLine.Copy(ColumnLine.Parent);
            tick.Rect!.AnchorMin = tick.Rect.AnchorMax = new Vector2((float)kill / Need, 0.5f);
            tick.SetActive(true);
        }

        Progress_bar.Fill = Share(visit.Floor.DungkillMonsterNumForView);
        Describe();
        EventCenter.instance.Raise(new GuideEventBossBarShow());
    }

    /// <summary>Catches up with the kills, which takes <see cref="FillTime"/>.</summary>
    public void ShowProgressFill(int kills)
    {
        if (Share(kills) > Progress_bar.Fill)
        {
            AudioManager.Shot("jindutiao");
        }

        Progress_bar.FillTo(Share(kills), FillTime).SetEase(ProgressSpeedCurve).OnComplete(Describe);
        EventCenter.instance.Raise(new GuideEventBossBarShow());
    }

    /// <summary>A tap on the slip brings his next line, and after the last it is gone.</summary>
    public void NextLine()
    {
        line++;
        Describe();
    }

    public void OnFrame()
    {
        float fill = Progress_bar.Fill;
        EffectContainer.SetActive(fill is > 0.001f and < 0.999f);
        EffectContainer.Rect!.AnchoredPosition = new Vector2(Progress_bar.Object.Rect!.Width * (fill - 0.5f), 0);
        if (visit is not null && visit.Boss.IsAwake != Progress_BackLight3.ActiveSelf)
        {
            Describe();
        }
    }

    private float Share(int kills) => Need == 0 ? 1 : (float)kills / Need;

    private void Describe()
    {
        bool isAwake = visit!.Boss.IsAwake;
        int left = Need - visit.Floor.DungkillMonsterNumForView;
        Progress_BackLight3.SetActive(isAwake);
        var boss = ConfigureManager.Instance.GetMonster(visit.Boss.Id);
        BossIcon.Sprite = boss?.GetIcon();
        BossIcon.Color = isAwake ? Color.White : SleepColor;
        Nightcap.SetActive(!isAwake);
        Caption.SetTextByKey(isAwake ? "UIBossAwake" : left > 0 ? "UIBossAsleep" : "UIBossWaking", left);
        Warning.SetActive(isAwake && line <= Lines && boss is not null && !GuideManager.Instance.IsGuiding);
        if (Warning.ActiveSelf)
        {
            Talk.SetTextByKey($"{boss!.name}_talk{line}");
        }
    }
}
