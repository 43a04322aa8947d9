/*
 * Applies one gain or loss of HP to the intention's target. DealData first cuts the change by the
 * role's limits, then tells the hit in Damage what it costs so that a stun command can follow,
 * then changes hp and corrects a result above maxhp or below 1. DecideDeath comes last, as it
 * compares the HP from before with the corrected HP. DHp is rewritten on the way, so later readers
 * get the adjusted value.
 */
namespace Dusmere.Game;

/// <summary>
/// The one road by which HP change in a fight: limits and floors hold here, and here a role dies or comes back.
/// </summary>
public sealed class StrikeCommandHealthPointsChange(bool isPlayer, bool isTargetSelf, int dHp, CritType critType = CritType.NormalDamage)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>The change asked for; once applied, the change that happened.</summary>
    public int DHp { get; private set; } = dHp;

    public CritType m_critType { get; } = critType;

    /// <summary>The hit that caused the change; it hears how much was really lost.</summary>
    internal StrikeCommandDamage? Damage { get; init; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        if (IntentionBelongTo is null)
        {
            return;
        }

        var target = IntentionTarget();
        var hero = target.heroData;
        int before = hero.hp;
        ApplyLimits(target);
        if (hero.hp >= hero.maxhp && DHp > 0)
        {
            DHp = ChangeAttribute.HpNoChanged;
        }

        // Must come before hp changes, as the loss is capped by the HP above hpLock: with 12 HP, a
        // floor of 0 and a change of -20, the hit hears 12.
        if (DHp < 0 && Damage?.OnSubHealth(int.Min(int.Max(0, hero.hp - target.hpLock), -DHp)) is { } stun)
        {
            ExcuteAddOtherCmd(stun);
        }

        hero.hp += DHp;
        if (hero.hp > hero.maxhp)
        {
            if (DHp != ChangeAttribute.HpNoChanged)
            {
                // A gain of 20 at 95 of 100 HP gives 115, so DHp becomes 5.
                DHp += hero.maxhp - hero.hp;
            }

            hero.hp = hero.maxhp;
        }

        // The floor acts only on a result below 1, so a role can die only with an hpLock of 0 or
        // less.
        if (hero.hp < 1)
        {
            hero.hp = target.hpLock;
        }

        DecideDeath(target, before, dataCenter.IsSimulating);
    }

    public override string ToString() => $"{base.ToString()};{DHp}";

    internal override void MeasureIn(CardSimulateResult result) =>
        result.CardDamagePoint += IsTargetPlayer != result.isPlayerCard && DHp < 0 ? -DHp : 0;

    private void ApplyLimits(BattleData_Role target)
    {
        int change = DHp;
        if (DHp > 0)
        {
            target.LimitAddHp(ref change, out _);
            DHp = change;
        }
        else if (DHp < 0)
        {
            target.LimitSubHp(ref change, out bool isTrigger);
            // The loss comes back from LimitSubHp as a positive number, hence the sign.
            DHp = -change;
            if (isTrigger)
            {
                ExcuteAddOtherCmd(new StrikeCommandSubHpLockTrigger(isPlayer, isTargetSelf));
            }
        }
    }

    private void DecideDeath(BattleData_Role target, int before, bool isSimulating)
    {
        // A simulation leaves IsDead alone and adds no death or rebirth command.
        if (before < 1 && target.IsDead)
        {
            if (DHp <= 0)
            {
                if (target.isPlayer)
                {
                    Debug.LogError("玩家Hp已经小于0，但Hp依然被操作！");
                }
            }
            else if (!isSimulating)
            {
                target.IsDead = false;
                ExcuteAddOtherCmd(new StrikeCommandRebirth(target));
            }
        }
        else if (target.heroData.hp <= 0 && !target.IsDead && !isSimulating)
        {
            target.IsDead = true;
            ExcuteAddOtherCmd(new StrikeCommandRoleDied(target));
        }
    }
}
