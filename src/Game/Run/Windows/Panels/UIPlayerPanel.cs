/*
 * Copies the hero's data into the map's corner panel. ShowPlayerUi redraws the whole panel from
 * PlayerData, at the start and again on each of the listed changes, so no listener has to know
 * which value moved. A separate listener adds the coin sound.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero in the corner of the map: level, life, experience, gold and meteors, kept up to date.</summary>
public sealed partial class UIPlayerPanel : Component, IInterfaceElement
{
    /// <summary>
    /// A value newly shown in ShowPlayerUi needs its change type here, or it stays stale until
    /// another change redraws the panel.
    /// </summary>
    private static readonly DataChangeType[] Changes =
    [
        DataChangeType.OnCoinChangeed, DataChangeType.OnPlayerHpChanged, DataChangeType.OnPlayerMaxHpChanged, DataChangeType.OnExpChanged,
        DataChangeType.OnHeroLevelUp, DataChangeType.OnFrenshWorldUi, DataChangeType.OnPsionicChanged,
    ];

    public Image HeroIcon { get; set; } = null!;

    public Image MeteorIcon { get; set; } = null!;

    public Label PlayLevel { get; set; } = null!;

    public HeroBars Bars { get; set; } = null!;

    public Label GoldNum { get; set; } = null!;

    public Label MeteorNum { get; set; } = null!;

    public void ShowHeroInfo() => PopupWindowManager.Instance.showPopupWindow<UIHeroInfoPopWindow>();

    public void ShowPlayerUi()
    {
        // Without a job or hero data the panel keeps what it last showed; a listed change that
        // comes later fills it.
        if (PlayerData.Instance is not { JobData: { } job, heroData: { } hero })
        {
            return;
        }

        HeroIcon.Sprite = RunIcons.Find("HeroInfoIcon", JobDataRes.GetRolePrefabName(job) + "_Base");
        MeteorIcon.Sprite = job.GetJobMeteorIcon();
        PlayLevel.Text = $"{hero.level}";
        GoldNum.Text = $"{hero.coin}";
        MeteorNum.Text = $"{hero.MeteorNum}";
        Bars.Show(hero);
    }

    protected override void OnStarted()
    {
        ShowPlayerUi();
        this.Listen(DataChangeType.OnCoinChangeed, static (_, args) =>
        {
            // Only a lone argument of 0 keeps the change silent; an argument of 5, or none at all,
            // plays the sound.
            if (args is not [0])
            {
                AudioManager.Shot("jinbi");
            }
        });
        foreach (var change in Changes)
        {
            this.Listen(change, ShowPlayerUi);
        }
    }
}
