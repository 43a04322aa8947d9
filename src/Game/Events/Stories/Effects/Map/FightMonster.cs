namespace Dusmere.RandomEvents.Effect;

using System;
using Dusmere.Game;

/// <summary>A fight that belongs to no cell. The outcome ends with it, so it comes last.</summary>
[RandomEventEffectAttr("FIGHTMONSTER", "MonsterConfig")]
public sealed class FightMonster : RandomEventEffectInt
{
    public override void Start(Action onDone)
    {
        if (ConfigureManager.Instance.GetMonster(Value) is null)
        {
            Debug.LogError($"没有ID为{Value}的怪物");
            onDone();
            return;
        }

        MapFights.Fight(Value, null, onDone);
    }
}
