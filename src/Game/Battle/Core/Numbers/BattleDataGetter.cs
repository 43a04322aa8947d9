namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;

/// <summary>
/// Reads numbers of a battle that tables name in words: "Self_HandNum*2-1". Words joined by "_" lead from the battle to a
/// value; "Self" and "Enemy" depend on who asks; a number followed by "_" counts the layers of that buff on the role named
/// last. The operators + - * apply strictly from left to right.
/// </summary>
public static class BattleDataGetter
{
    private static readonly Word[] Words =
    [
        Word.Of("Self", (BattleDataCenter _, BattleData_Role self) => self),
        Word.Of("Enemy", (BattleDataCenter _, BattleData_Role self) => self.oppositeRole),
        Word.Of("BattleDataPlayer", (BattleDataCenter battle) => battle.BattleDataPlayer),
        Word.Of("BattleDataMonster", (BattleDataCenter battle) => battle.BattleDataMonster),
        Word.Of("BattleInfo", (BattleDataCenter battle) => battle.BattleInfo),
        Word.Of("CurrentRoundNum", (BattleDataCenter battle) => battle.CurrentRoundNum),
        Word.Of("IsMonsterBoss", (BattleDataCenter battle) => battle.IsMonsterBoss),
        Word.Of("IsMonsterS", (BattleDataCenter battle) => battle.IsMonsterS),
        Word.Of("IsRoleDead", (BattleDataCenter battle) => battle.IsRoleDead),
        Word.Of("Instance", (BattleDataCenter battle) => battle),

        Word.Of("hp", (BattleData_Role role) => role.heroData.hp),
        Word.Of("Psionic", (BattleData_Role role) => role.heroData.psionicNum),
        Word.Of("Action", (BattleData_Role role) => role.Action),
        Word.Of("Mp", (BattleData_Role role) => role.Mp),
        Word.Of("Mpt", (BattleData_Role role) => role.Mpt),
        Word.Of("MpAll", (BattleData_Role role) => role.MpAll),
        Word.Of("HandNum", (BattleData_Role role) => role.HandNum),
        Word.Of("DeckNum", (BattleData_Role role) => role.DeckNum),
        Word.Of("GraveNum", (BattleData_Role role) => role.GraveNum),
        Word.Of("HandElementNum", (BattleData_Role role) => role.HandElementNum),
        Word.Of("StartHandNumber", (BattleData_Role role) => role.StartHandNumber),
        Word.Of("IsDead", (BattleData_Role role) => role.IsDead),
        Word.Of("IsStun", (BattleData_Role role) => role.IsStun),
        Word.Of("isPlayer", (BattleData_Role role) => role.isPlayer),
        Word.Of("AddHpLockAbs", (BattleData_Role role) => role.AddHpLockAbs),
        Word.Of("SubHpLockAbs", (BattleData_Role role) => role.SubHpLockAbs),
        Word.Of("ShufflePectRoundStart", (BattleData_Role role) => role.ShufflePectRoundStart),
        Word.Of("oppositeRole", (BattleData_Role role) => role.oppositeRole),

        Word.Of("CurrentRoundNum", (BattleData_BattleInfo info) => info.RoundOrNull?.RoundNum ?? 0),
        Word.Of("PlayerRound", (BattleData_BattleInfo info) => info.RoundOrNull?.ERound == ERound.PlayerRound),
        Word.Of("PlayerPlayNum", (BattleData_BattleInfo info) => info.PlayerPlayNum),
        Word.Of("EnemyPlayNum", (BattleData_BattleInfo info) => info.EnemyPlayNum),
        Word.Of("PlayerCurrentPlayNum", (BattleData_BattleInfo info) => info.PlayerCurrentPlayNum),
        Word.Of("EnemyCurrentPlayNum", (BattleData_BattleInfo info) => info.EnemyCurrentPlayNum),
    ];

    /// <summary>The words that can follow a value of that type, and what each leads to. The builder checks the tables by them.</summary>
    public static IEnumerable<(string Name, Type Value)> WordsOf(Type owner) => Words.Where(word => word.Owner == owner).Select(word => (word.Name, word.Value));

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

            float operand = GetfloatWithPropirtiesList(text.AsSpan(start, i - start), self);
            total = CaculateBySign(pending, total, operand);
            pending = i < text.Length ? text[i] : pending;
            start = i + 1;
        }

        return total;
    }

    /// <summary>The value of one path, rounded to a whole number, halves to the even one.</summary>
    public static int GetIntWithPropirtiesList(string path, BattleData_Role self) => (int)MathF.Round(GetfloatWithPropirtiesList(path, self));

    // Before the first operator there is nothing on the left.
    private static float CaculateBySign(char sign, float left, float right) => sign switch
    {
        '+' => left + right,
        '-' => left - right,
        '*' => left * right,
        _ => right,
    };

    private static float GetfloatWithPropirtiesList(ReadOnlySpan<char> text, BattleData_Role self)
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

            at = int.TryParse(word, NumberStyles.Integer, CultureInfo.InvariantCulture, out int buffId) ? role.getBuffLayer(buffId) : Find(at, word)?.Read(at!, self);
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

    private static Word? Find(object? owner, ReadOnlySpan<char> name)
    {
        foreach (var word in Words)
        {
            if (name.SequenceEqual(word.Name) && word.Owner.IsInstanceOfType(owner))
            {
                return word;
            }
        }

        return null;
    }

    /// <param name="Read">Takes the owner and the role that asks.</param>
    private sealed record Word(string Name, Type Owner, Type Value, Func<object, BattleData_Role, object?> Read)
    {
        public static Word Of<TOwner, TValue>(string name, Func<TOwner, TValue> read) => Of(name, (TOwner owner, BattleData_Role _) => read(owner));

        public static Word Of<TOwner, TValue>(string name, Func<TOwner, BattleData_Role, TValue> read) =>
            new(name, typeof(TOwner), typeof(TValue), (owner, self) => read((TOwner)owner, self));
    }
}
