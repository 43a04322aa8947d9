/*
 * Builds one controller per side over the same BattleDataCenter. Init and Destroy run the player's
 * before the monster's, and GetRoleAI picks by the flag.
 */
namespace Dusmere.Game;

/// <summary>The controllers of both sides of a battle.</summary>
public sealed class AIManager(BattleDataCenter dataCenter)
{
    private readonly PlayerAI player = new(dataCenter);
    private readonly MonsterAI monster = new(dataCenter);

    public void Init()
    {
        player.init();
        monster.init();
    }

    public void Destroy()
    {
        player.Destroy();
        monster.Destroy();
    }

    public RoleAI GetRoleAI(bool isTargetPlayer) => isTargetPlayer ? player : monster;
}
