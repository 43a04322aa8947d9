namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;

/// <summary>A fight that belongs to no cell. The story does not wait for it.</summary>
[RandomEventEffectAttr("FIGHTMONSTER", "MonsterConfig")]
public sealed class FightMonster : RandomEventEffectInt
{
    protected override void Apply()
    {
        if (ConfigureManager.Instance.GetMonster(Value) is null)
        {
            Debug.LogError($"没有ID为{Value}的怪物");
            return;
        }

        MapFights.Fight(Value, null);
    }
}
