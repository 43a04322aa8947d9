namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// How fast a battle is shown: the player's choice of speed, the times of a blow, and the slow motion of a great monster's end.
/// </summary>
public sealed class BattleAnimData : RefSingleton<BattleAnimData>
{
    public const string key_battleSpeed = PrefKeyCenter.KeyBattleSpeed;
    public const int battleSpeedDefault = 0;

    private const float SecondsOfSlowMotion = 0.2f;

    private int speed;
    private Tween? slowing;

    public float delayMonsterStartPlayCard { get; set; } = 0.2f;

    /// <summary>The time scale of the slow motion.</summary>
    public float deathAnimSpeed { get; set; } = 0.2f;

    /// <summary>Seconds of the slide into it.</summary>
    public float deathAnimRecoverTime { get; set; } = 0.2f;

    public Curve? deathTimeScaleCurve { get; set; }

    public float beAttackDelayTime { get; set; } = 0.1f;

    public float FloatingStringIntervalTime { get; set; } = 0.4f;

    public float runToAttackTime { get; set; } = 0.2f;

    /// <summary>Seconds for which a striker stays before its opponent, in case another blow follows.</summary>
    public float attackDelayTime { get; set; } = 1.3f;

    public float backToPositionTime { get; set; } = 0.3f;

    /// <summary>The least seconds between two blows, so that a series can be counted; between other things half of it is enough.</summary>
    public float beatTime { get; set; } = 0.42f;

    /// <summary>The step that the player has chosen, 0 or 1; one more than 1 is 0 again.</summary>
    [NotAuthored]
    public int Speed
    {
        get => speed;
        set
        {
            Preferences.Current.SetInt(key_battleSpeed, speed = value == 1 ? 1 : 0);
            IsShowAction = true;
        }
    }

    /// <summary>Off, the older replay lets the figures stand still. Choosing a speed switches it on.</summary>
    public bool IsShowAction { get; set; } = true;

    public bool isAccelerated => speed != 0;

    /// <summary>What the ways into a fight and out of it are divided by: who wants fast fights wants to be there soon.</summary>
    public static float Haste => IsFastChosen ? 2 : 1;

    /// <summary>The player's choice, which holds between fights too.</summary>
    public static bool IsFastChosen => Preferences.Current.GetInt(key_battleSpeed, battleSpeedDefault) == 1;

    /// <summary>What the times of movements are divided by.</summary>
    public float BattleSpeed => isAccelerated ? 3 : 1.5f;

    /// <summary>How fast a figure falls, and does whatever has no blow.</summary>
    public float FallSpeed => isAccelerated ? 2.5f : 1;

    public float RunToAttackTime => runToAttackTime / BattleSpeed;

    public float AttackDelayTime => attackDelayTime / BattleSpeed;

    public float BackToPositionTime => backToPositionTime / BattleSpeed;

    public float BeatTime => beatTime / BattleSpeed;

    public static float BattleTimeScale
    {
        get => Time.Scale;
        set
        {
            Time.Scale = value;
            LogBattle.LogTimeScale(nameof(BattleTimeScale));
        }
    }

    public void InitBattleSpeed() => speed = IsFastChosen ? 1 : 0;

    /// <summary>Slides into slow motion, once for each life.</summary>
    public void SetDeathTimeScale() =>
        slowing ??= Tweens.Run(deathAnimRecoverTime, share => BattleTimeScale = 1 - ((1 - deathAnimSpeed) * share))
            .SetEase(deathTimeScaleCurve).SetTarget(this);

    public void RecoverTimeScale()
    {
        slowing?.Stop();
        BattleTimeScale = 1;
    }

    protected override void OnCreated()
    {
        InitBattleSpeed();

        // Only the fall itself is slow: whoever gets up again fights on at full speed.
        this.Listen<StrikeCommandRoleDied>(_ => Tweens.Delay(SecondsOfSlowMotion, RecoverTimeScale).SetTarget(this));
        this.Listen<BattleEventAnimRebirth>(_ =>
        {
            RecoverTimeScale();
            slowing = null;
        });
    }

    // However the battle is left, the game must not stay slow.
    protected override void OnDestroyed() => RecoverTimeScale();
}
