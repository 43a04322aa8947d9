/*
 * Compares the CardfaceNum of each card row that has one above zero with the UsualPoints worked
 * out in BattleTables, and lists every card where the two differ.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Xunit;

public sealed class FaceNumbersTests
{
    [Fact]
    public void Outside_of_a_battle_a_card_promises_all_its_blows_too()
    {
        using var game = new TestGame();
        ConfigureManager.ShareTables();

        var wrong = ConfigureManager.Instance.GetAllCard()!.Values
            .Where(static row => row.CardfaceNum > 0 && BattleTables.Instance.Card(row.id)!.UsualPoints != row.CardfaceNum)
            .Select(static row => $"{row.id} {row.name} shows {row.CardfaceNum}, does {BattleTables.Instance.Card(row.id)!.UsualPoints}");

        Assert.Empty(wrong);
    }
}
