namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>The table on which the cards of a battle lie: the zones of both sides, and the pace at which the monster plays.</summary>
public sealed class GamePlayerManager : RefSingleton<GamePlayerManager>, IInterfaceElement, IFrameHook
{
    private Vector2 laidOutFor;

    public BattleView_RoleZones PlayerZone { get; set; } = null!;

    public BattleView_RoleZones EnemyZone { get; set; } = null!;

    public BattleView_CardCreator Creator { get; set; } = null!;

    public BattleView_CardDetail Detail { get; set; } = null!;

    /// <summary>Sparks around a card that is played.</summary>
    public Template PlayEffect { get; set; } = null!;

    /// <summary>Seconds for which the monster's card sparkles in its hand before it comes out.</summary>
    public float monsterPlayCardEffectTime { get; set; } = 0.18f;

    public EMonsterPlayType eMonsterPlayType { get; set; } = EMonsterPlayType.WhenToDetailZoneDelay;

    /// <summary>The delay of <see cref="eMonsterPlayType"/>, in seconds at any battle speed: the card is read meanwhile.</summary>
    public float monsterPlayDelayTime { get; set; } = 0.4f;

    public float BattleSpeed => BattleAnimData.Instance!.BattleSpeed;

    public float Width => Object.GetOrAddRect().Width;

    /// <summary>The lower edge of the screen.</summary>
    public float Bottom => Object.GetOrAddRect().Min.Y;

    public BattleView_RoleZones GetTargetRoleZones(bool isPlayer) => isPlayer ? PlayerZone : EnemyZone;

    public void OnFrame()
    {
        if (Object.GetOrAddRect().Size is var size && size != laidOutFor)
        {
            laidOutFor = size;
            UpdateCardZonesPosition();
        }
    }

    /// <summary>The monster's hand sways again.</summary>
    public void StartCardZonesAnim() => EnemyZone._Hand.IsSwaying = true;

    /// <summary>Keeps it still while the player has other cards to look at.</summary>
    public void PauseCardZoneAnim() => EnemyZone._Hand.IsSwaying = false;

    /// <summary>Tells the player why something didn't happen.</summary>
    internal static void Notify(string key) => BuffInUI.Instance?.ActiveCannotPlayWindow(LocalizationManager.Instance.GetString(key));

    protected override void OnCreated()
    {
        PlayerZone.Init(this);
        EnemyZone.Init(this);
    }

    private void UpdateCardZonesPosition()
    {
        PlayerZone.UpdateZoneByAnchor();
        EnemyZone.UpdateZoneByAnchor();
    }
}
