/*
 * Pins the wire format with bytes written out by hand, so a mistake shared by writer and reader
 * still shows. Hex and Read turn records into hex text and back through Wire.Encode and
 * Wire.Decode. The tests cover exact output, the input forms a reader must accept, unknown fields,
 * and damaged input, which must end in a WireException. The last test fixes the numeric type keys
 * of the two serialisers.
 */
namespace Dusmere.Game.Tests.Config;

using System;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class WireTests
{
    /// <summary>
    /// Gives capitals without spaces, so expected texts must be written the same way.
    /// </summary>
    private static string Hex(IMessage message) => Convert.ToHexString(Wire.Encode(message));

    /// <summary>
    /// Spaces are taken out first, so the rows can group their bytes freely.
    /// </summary>
    private static T Read<T>(string hex)
        where T : IMessage, new() => Wire.Decode<T>(Convert.FromHexString(hex.Replace(" ", "")));

    [Fact]
    public void Records_take_their_exact_bytes()
    {
        // Tags 08 and 10 are fields 1 and 2, both written although they are zero.
        Assert.Equal("08001000", Hex(new ShopData()));
        Assert.Equal("0800100030003800680070 00".Replace(" ", ""), Hex(new GridData()));
        // A negative int is extended to 64 bits, so -2 takes ten bytes after its tag 10.
        Assert.Equal("0803" + "10FEFFFFFFFFFFFFFFFF01", Hex(new GridData.ChestContent { type = 3, id = -2 }));
        // 0A 0A opens field 1 with 10 bytes: 08 05, then A8 06 05 for field 101, then BA 06 02 61
        // 62 for field 103 with the text "ab". That is 2 + 3 + 5.
        Assert.Equal(
            "0A0A0805A80605BA06026162",
            Hex(new ResourceList { list = { new Resource { proro_key_1 = 5, ID = 5, resName = "ab" } } }));
        // A5 01 is 165 = 20 * 8 + 5, field 20 as four fixed bytes, and 00 00 80 3F is 1.0 with the
        // lowest byte first.
        Assert.Contains("A5010000803F", Hex(new Dungeon { minIndexPara = 1 }));
        // A list without elements leaves no trace, not even a tag.
        Assert.Empty(Hex(new CardSpriteConfigList()));
    }

    [Fact]
    public void A_long_record_inside_another_comes_back_whole()
    {
        var chapter = new Chapter { mapData = new Mapdata { allGrids = { new row() } } };
        for (int y = 0; y < 300; y++)
        {
            // An empty GridData already takes 12 bytes, so 300 of them pass 3600 and the lengths
            // of the records around them no longer fit in one byte.
            chapter.mapData.allGrids[0].datas.Add(new GridData { y = y, gridType = GridType.Chest, chest = new GridData.Chest() });
        }

        var copy = Wire.Decode<Chapter>(Wire.Encode(chapter)).Clone();
        // Changes the source only after copying, so a chest shared with the copy would show up as
        // null below.
        chapter.mapData.allGrids[0].datas[7].chest = null;
        Assert.Equal(Enumerable.Range(0, 300), copy.mapData!.allGrids[0].datas.Select(grid => grid.y));
        Assert.All(copy.mapData.allGrids[0].datas, grid => Assert.NotNull(grid.chest));
    }

    [Fact]
    public void Reading_takes_every_form_of_a_field()
    {
        // Field 2 comes as one packed block here and as two separate numbers in the next line;
        // both must give the same list.
        Assert.Equal([3, 5], Read<Dungeon>("12 02 03 05").monsters);
        Assert.Equal([3, 5], Read<Dungeon>("10 03 10 05").monsters);
        // When a single number comes twice, the last one counts.
        Assert.Equal(2, Read<ShopData>("08 01 08 02").func);
        // Five bytes holding 32 set bits are also -1, beside the ten-byte form that the writer
        // uses.
        Assert.Equal(-1, Read<ShopData>("08 FF FF FF FF 0F").func);
        // Tag 0D is field 1 with four fixed bytes instead of a varint.
        Assert.Equal(7, Read<ShopData>("0D 07 00 00 00").func);
        // A missing text stays null, while one of length 0 is an empty text.
        Assert.Null(Read<Resource>("08 05").resName);
        Assert.Equal("", Read<Resource>("BA 06 00").resName);

        // Field 3 comes twice and the second record is merged into the first: monsterID 5 stays,
        // health 9 is added, and the list grows from 1 to 1, 2.
        var merged = Read<GridData>("1A 04 08 05 20 01   1A 04 18 09 20 02").enermy!;
        Assert.Equal((5, 9), (merged.monsterID, merged.health));
        Assert.Equal([1, 2], merged.killGetCards);
    }

    [Fact]
    public void Unknown_fields_are_written_back_after_the_known_ones()
    {
        // A number, a text, and a group that holds a number.
        const string Unknown = "980607" + "9A060161" + "9B06" + "0801" + "9C06";
        // The three unknown pieces all have field number 99 and stand before the known field.
        // Writing puts 08 05 10 00 first and keeps the unknown bytes in their own order, also
        // after Clone.
        var data = Read<ShopData>(Unknown + "0805");
        Assert.Equal("08051000" + Unknown, Hex(data));
        Assert.Equal("08051000" + Unknown, Hex(data.Clone()));
    }

    /// <summary>
    /// Each row breaks one rule of the format, read as a GridData whose field 3 (tag 1A) is a
    /// record. The second row has eleven bytes where a varint may have ten, and the third sets bit
    /// 35, too high for an int. Any other exception, or none at all, fails the test.
    /// </summary>
    [Theory]
    [InlineData("08", "the number is missing")]
    [InlineData("08 FF FF FF FF FF FF FF FF FF FF 01", "a number without end")]
    [InlineData("08 80 80 80 80 80 01", "a number of 35 bits")]
    [InlineData("1A 05 08 01", "a record longer than the data")]
    [InlineData("1A FF FF FF FF 0F", "a record of 4 GB")]
    [InlineData("1A 02 08 01 00", "field number 0")]
    [InlineData("1D 00 00 00 00", "a fixed number for a record")]
    [InlineData("9B 06 08 01", "an open group")]
    [InlineData("9C 06", "the end of no group")]
    [InlineData("9F 06", "a wire type that doesn't exist")]
    public void Damaged_data_is_refused(string hex, string reason) =>
        Assert.True(Record.Exception(() => Read<GridData>(hex)) is WireException, reason);

    /// <summary>
    /// The lengths are 2^31 - 1 for the first row and 0x40 * 2^21 = 2^27 for the others, the last
    /// one in an unknown field. A reader that reserved the stated length before comparing it with
    /// the remaining bytes would allocate 128 MB or more.
    /// </summary>
    [Theory]
    [InlineData("1A FF FF FF FF 07")]
    [InlineData("1A 80 80 80 40 08 01")]
    [InlineData("9A 06 80 80 80 40")]
    public void A_length_beyond_the_data_takes_no_memory(string hex)
    {
        // Counts this thread only, so tests running beside it don't disturb the number. The limit
        // of a million bytes leaves room for the hex text and the exception.
        long before = GC.GetAllocatedBytesForCurrentThread();

        Assert.Throws<WireException>(() => Read<GridData>(hex));

        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1_000_000);
    }

    [Fact]
    public void Endless_nesting_is_refused()
    {
        // A reader that called itself for each open group without a limit could overflow the
        // stack, which ends the whole test process instead of failing one test.
        var groups = Enumerable.Repeat("9B06", 100_000);
        Assert.Throws<WireException>(() => Read<ShopData>(string.Concat(groups)));
    }

    /// <summary>
    /// Keys follow the order of names with case ignored: exploreSecene has 24 and ExploreSkill 26,
    /// though a plain character order would put small letters last. Nested types and enums have
    /// keys too. A type of the other serialiser gives -1, so adding or renaming a type moves the
    /// keys behind it.
    /// </summary>
    [Fact]
    public void Type_keys_follow_the_names()
    {
        var tables = new ConfigSerializer();
        Assert.Equal([0, 24, 26, 35, 82, -1],
            new[] { typeof(Achievement), typeof(exploreSecene), typeof(ExploreSkill),
                typeof(IntentionCondition), typeof(TalentConfigList), typeof(ShopData) }.Select(tables.GetKeyImpl));
        var saves = new QellSerializer();
        Assert.Equal([0, 4, 16, 30, 53, 62],
            new[] { typeof(AccountData), typeof(BattleCalculateStep), typeof(GridData.ArtifactShopData),
                typeof(GridType), typeof(row), typeof(UnlockData) }.Select(saves.GetKeyImpl));
        // Key 63 lies just behind UnlockData at 62 and gives null instead of throwing.
        Assert.Null(saves.Deserialize(63, null, new WireReader([8, 1])));
        Assert.Equal(1, Assert.IsType<ShopData>(saves.Deserialize(55, null, new WireReader([8, 1]))).func);
    }
}
