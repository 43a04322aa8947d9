namespace Dusmere.Game;

public sealed partial class SpecialMonsterManager
{
    /// <summary>A fight without a cell, against any monster of a type.</summary>
    public void TriggerRandomEventMonster(int monsterType)
    {
        int id = GetRandomMonsterByType(monsterType);
        if (id == None)
        {
            Debug.LogError("当前场景的随机事件怪物池中没有该类型的怪物：" + monsterType);
            return;
        }

        MapFights.Fight(id, null);
    }
}
