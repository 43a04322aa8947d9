/*
 * Checks the helpers that split table cells and parse numbers, including how they treat bad input.
 */
namespace Dusmere.Game.Tests;

using Xunit;

public sealed class StringExtendTests
{
    [Theory]
    [InlineData("a;;b", "a,b")]
    [InlineData("", "")]
    [InlineData(" ", " ")]
    public void Cells_are_split_without_empty_pieces(string cell, string pieces) =>
        Assert.Equal(pieces, string.Join(',', cell.ToParaList(';')));

    /// <summary>
    /// The x is no number and 99999999999 exceeds an int, so both are skipped, while a space before
    /// a digit is allowed. When the separator is '-', a minus sign is taken as a separator, so -3
    /// becomes 3.
    /// </summary>
    [Theory]
    [InlineData(null, '|', "")]
    [InlineData("1|x|3|99999999999", '|', "1,3")]
    [InlineData("1| 2", '|', "1,2")]
    [InlineData("-3-5", '-', "3,5")]
    public void Whole_numbers_are_kept_and_all_else_skipped(string? cell, char separator, string numbers) =>
        Assert.Equal(numbers, string.Join(',', cell.ToIntList(separator)));

    [Fact]
    public void Numbers_that_are_none_are_logged_and_replaced()
    {
        using var game = new TestGame();
        game.Expect("can not convert");
        Assert.Equal(7, " 7 ".ToInt());
        Assert.Equal(1.5f, "1.5".ToFloat());
        // The fallback is 0 unless the caller passes one, as with the 1 below.
        Assert.Equal(0, "1.5".ToInt());
        Assert.Equal(1f, "abc".ToFloat(1));
        Assert.Equal(["Error: can not convert the string to int [1.5]", "Error: can not convert the string to float [abc]"], game.Lines);
    }
}
