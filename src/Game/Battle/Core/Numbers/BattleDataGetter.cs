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
        Word.First("Self", self => self),
        Word.First("Enemy", self => self.oppositeRole),
        Word.First("BattleDataPlayer", self => self.dataCenter.BattleDataPlayer),
        Word.First("BattleDataMonster", self => self.dataCenter.BattleDataMonster),
        Word.First("BattleInfo", self => self.dataCenter.BattleInfo),
        Word.First("CurrentRoundNum", self => self.dataCenter.CurrentRoundNum),
        Word.First("IsMonsterBoss", self => self.dataCenter.IsMonsterBoss),
        Word.First("IsMonsterS", self => self.dataCenter.IsMonsterS),
        Word.First("IsRoleDead", self => self.dataCenter.IsRoleDead),
        Word.First("Instance", self => self.dataCenter),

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
    public static IEnumerable<(string Name, Type Value)> WordsOf(Type owner) =>
        Words.Where(word => word.Owner == owner).Select(word => (word.Name, word.Value));

    public static float GetFloatWithExpression(BattleExpression expression, BattleData_Role self)
    {
        float total = 0;
        foreach (var (sign, operand) in expression.Operands)
        {
            total = CaculateBySign(sign, total, operand(self));
        }

        return total;
    }

    /// <summary>The value of one path, rounded to a whole number, halves to the even one.</summary>
    public static int GetIntWithPropirtiesList(BattleExpression path, BattleData_Role self) =>
        (int)MathF.Round(GetFloatWithExpression(path, self));

    /// <summary>Finds the words of an operand once, so that working it out only has to follow them. What leads nowhere counts 0.</summary>
    internal static Func<BattleData_Role, float> ReadOperand(string text)
    {
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
        {
            return _ => number;
        }

        var type = typeof(BattleDataCenter);
        var way = new Way(null, static _ => 0);
        foreach (string piece in text.Split('_', StringSplitOptions.RemoveEmptyEntries))
        {
            if (int.TryParse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture, out int buffId))
            {
                var holder = way.Place as Func<BattleData_Role, BattleData_Role> ?? (static self => self.dataCenter.BattleDataPlayer);
                (type, way) = (typeof(int), new Way(null, self => holder(self).getBuffLayer(buffId)));
            }
            else if (Array.Find(Words, word => word.Name == piece && word.Owner == type) is { } word)
            {
                (type, way) = (word.Value, word.Follow(way.Place));
            }
            else
            {
                return static _ => 0;
            }
        }

        return way.Number;
    }

    // Before the first operator there is nothing on the left.
    private static float CaculateBySign(char sign, float left, float right) => sign switch
    {
        '+' => left + right,
        '-' => left - right,
        '*' => left * right,
        _ => right,
    };

    /// <summary>Where some words lead, seen from the role that asks: to a place with further words, or to a number.</summary>
    private readonly record struct Way(Func<BattleData_Role, object?>? Place, Func<BattleData_Role, float> Number)
    {
        public static Way To<TValue>(Func<BattleData_Role, TValue> read) => new(
            read as Func<BattleData_Role, object?>,
            self => read(self) switch
            {
                int whole => whole,
                float fraction => fraction,
                bool flag => flag ? 1 : 0,
                _ => 0,
            });
    }

    /// <param name="Follow">Takes the way to the owner.</param>
    private sealed record Word(string Name, Type Owner, Type Value, Func<Func<BattleData_Role, object?>?, Way> Follow)
    {
        /// <summary>A word of the battle itself, where every way begins.</summary>
        public static Word First<TValue>(string name, Func<BattleData_Role, TValue> read) =>
            new(name, typeof(BattleDataCenter), typeof(TValue), _ => Way.To(read));

        public static Word Of<TOwner, TValue>(string name, Func<TOwner, TValue> read) =>
            new(name, typeof(TOwner), typeof(TValue), owner => Way.To(self => read((TOwner)owner!(self)!)));
    }
}
