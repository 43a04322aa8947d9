/*
 * Keeps two labels in step with the hero's hp, maxhp and coin by listening to data-change
 * broadcasts. Whichever arrives, both texts are written anew, but only the label handed to Refresh
 * is punched.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero's life and gold, where a window covers the map's own panel.</summary>
public sealed class HousePurse : Component, IInterfaceElement
{
    public Label Life { get; set; } = null!;

    public Label Gold { get; set; } = null!;

    protected override void OnStarted()
    {
        this.Listen(DataChangeType.OnCoinChangeed, () => Refresh(Gold));
        this.Listen(DataChangeType.OnPlayerHpChanged, () => Refresh(Life));
        this.Listen(DataChangeType.OnPlayerMaxHpChanged, () => Refresh(Life));
        this.Listen(DataChangeType.OnHeroLevelUp, () => Refresh(Life));
        // Null fills both labels at the start without a punch.
        Refresh(null);
    }

    private void Refresh(Label? changed)
    {
        var hero = PlayerData.Instance.Hero;
        Life.Text = $"{hero.hp}/{hero.maxhp}";
        Gold.Text = $"{hero.coin}";
        changed?.Object.CompleteTweens();
        changed?.Object.PunchScale(0.3f, 0.3f);
    }
}
