namespace Dusmere.Game;

using System;
using System.Globalization;

/// <summary>
/// Reads numbers of a battle that tables name in words: "Self_HandNum*2-1". Words joined by "_" lead from the battle to a
/// value; "Self" and "Enemy" depend on who asks; a number followed by "_" counts the layers of that buff on the role named
/// last. The operators + - * apply strictly from left to right.
/// </summary>
public static class BattleDataGetter
{
    public static float GetFloatWithExpression(string text, BattleData_Role self)
    {
        float total = 0;
        char pending = '\0';
        int start = 0;
        for (int i = 0; i <= text.Length; i++)
        {
            if (i < text.Length && text[i] is not ('+' or '-' or '*'))
            {
                continue;
            }

            float operand = ReadOperand(text.AsSpan(start, i - start), self);
            total = pending switch
            {
                '+' => total + operand,
                '-' => total - operand,
                '*' => total * operand,
                _ => operand,
            };
            pending = i < text.Length ? text[i] : pending;
            start = i + 1;
        }

        return total;
    }

    /// <summary>The value of one path, rounded to a whole number, halves to the even one.</summary>
    public static int GetIntWithPropirtiesList(string path, BattleData_Role self) => (int)MathF.Round(ReadOperand(path, self));

    private static float ReadOperand(ReadOnlySpan<char> text, BattleData_Role self)
    {
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
        {
            return number;
        }

        object? at = self.dataCenter;
        var role = self.dataCenter.BattleDataPlayer;
        foreach (var piece in text.Split('_'))
        {
            var word = text[piece];
            if (word.IsEmpty)
            {
                continue;
            }

            at = int.TryParse(word, NumberStyles.Integer, CultureInfo.InvariantCulture, out int buffId) ? role.getBuffLayer(buffId)
                : at switch
                {
                    BattleDataCenter battle => Read(battle, word, self),
                    BattleData_Role owner => Read(owner, word),
                    BattleData_BattleInfo info => Read(info, word),
                    _ => null,
                };
            role = at as BattleData_Role ?? role;
        }

        return at switch
        {
            int whole => whole,
            float fraction => fraction,
            bool flag => flag ? 1 : 0,
            _ => 0,
        };
    }

    private static object? Read(BattleDataCenter battle, ReadOnlySpan<char> word, BattleData_Role self) => word switch
    {
        "Self" => self,
        "Enemy" => self.oppositeRole,
        "BattleDataPlayer" => battle.BattleDataPlayer,
        "BattleDataMonster" => battle.BattleDataMonster,
        "BattleInfo" => battle.BattleInfo,
        "CurrentRoundNum" => battle.CurrentRoundNum,
        "IsMonsterBoss" => battle.IsMonsterBoss,
        "IsMonsterS" => battle.IsMonsterS,
        "IsRoleDead" => battle.IsRoleDead,
        "Instance" => battle,
        _ => null,
    };

    private static object? Read(BattleData_Role role, ReadOnlySpan<char> word) => word switch
    {
        "hp" => role.heroData.hp,
        "Action" => role.Action,
        "Mp" => role.Mp,
        "Mpt" => role.Mpt,
        "MpAll" => role.MpAll,
        "HandNum" => role.HandNum,
        "DeckNum" => role.DeckNum,
        "GraveNum" => role.GraveNum,
        "HandElementNum" => role.HandElementNum,
        "StartHandNumber" => role.StartHandNumber,
        "IsDead" => role.IsDead,
        "IsStun" => role.IsStun,
        "isPlayer" => role.isPlayer,
        "AddHpLockAbs" => role.AddHpLockAbs,
        "SubHpLockAbs" => role.SubHpLockAbs,
        "ShufflePectRoundStart" => role.ShufflePectRoundStart,
        "oppositeRole" => role.oppositeRole,
        _ => null,
    };

    private static object? Read(BattleData_BattleInfo info, ReadOnlySpan<char> word) => word switch
    {
        "CurrentRoundNum" => info.RoundOrNull?.RoundNum ?? 0,
        "PlayerRound" => info.RoundOrNull?.ERound == ERound.PlayerRound,
        "PlayerPlayNum" => info.PlayerPlayNum,
        "EnemyPlayNum" => info.EnemyPlayNum,
        "PlayerCurrentPlayNum" => info.PlayerCurrentPlayNum,
        "EnemyCurrentPlayNum" => info.EnemyCurrentPlayNum,
        _ => null,
    };
}
