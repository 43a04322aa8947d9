/*
 * Checks UtilDeepCopy in its three forms: a binary copy, a round trip through text, and a copy
 * made field by field. The small record classes at the end supply what is hard to copy: shared and
 * circular references, a base-typed property, a dictionary without a setter, and classes lacking
 * the StoredRecord mark. Other tests make sure that unmarked classes, damaged text and very deep
 * records end in exceptions.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.IO;
using System.Threading;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class DeepCopyTests
{
    [Fact]
    public void A_copy_has_the_shape_of_its_source()
    {
        var leaf = new Leaf { Name = "leaf", Numbers = [1, 2], Kind = DayOfWeek.Friday };
        var root = new Branch { Name = "root", Left = leaf, Right = leaf, Weights = { ["a"] = 1.5f }, Maybe = 3 };
        // The root lists itself and the leaf hangs on both sides, so a copier that does not
        // remember finished objects would loop or split the leaf in two.
        root.All = [root, leaf, null];

        foreach (var copy in (Branch[])[UtilDeepCopy.DeepCopyByBin(root)!, UtilDeepCopy.Deserialize<Branch>(UtilDeepCopy.Serialize(root))!])
        {
            Assert.NotSame(root, copy);
            Assert.Same(copy.Left, copy.Right);
            Assert.Same(copy, copy.All[0]);
            Assert.Null(copy.All[2]);
            var copied = Assert.IsType<Leaf>(copy.Left);
            Assert.Equal(("leaf", DayOfWeek.Friday, 1.5f, 3), (copied.Name, copied.Kind, copy.Weights["a"], copy.Maybe));
            // Changing the copy's list must leave the source's two numbers alone, or the list
            // would be shared.
            copied.Numbers.Add(3);
            Assert.Equal(2, leaf.Numbers.Count);
        }

        Assert.Null(UtilDeepCopy.DeepCopyByBin<Branch>(null));
        Assert.Equal("r", UtilDeepCopy.DeepCopyByBin(new Rune { name = "r" })!.name);
        Assert.Equal("r", UtilDeepCopy.DeepCopyByBin<List<Rune>>([new() { name = "r" }])![0].name);
    }

    [Fact]
    public void A_text_can_not_create_other_classes()
    {
        Assert.Throws<InvalidDataException>(() => UtilDeepCopy.Serialize(new Branch { Left = new Unmarked() }));

        string text = UtilDeepCopy.Serialize(new Leaf { Name = "x" });
        byte[] bytes = Convert.FromBase64String(text);
        // The last L begins the stored class name. "Made" has the same four bytes as "Leaf", so
        // the lengths stay right and only the class changes, to one without the mark.
        int place = Array.LastIndexOf(bytes, (byte)'L');
        "Made"u8.CopyTo(bytes.AsSpan(place));
        Assert.Throws<InvalidDataException>(() => UtilDeepCopy.Deserialize<Leaf>(Convert.ToBase64String(bytes)));
        // Sixteen characters of Base64 hold 12 bytes, so the record breaks off in the middle.
        Assert.ThrowsAny<IOException>(() => UtilDeepCopy.Deserialize<Leaf>(text[..16]));
        Assert.Throws<InvalidCastException>(() => UtilDeepCopy.Deserialize<Branch>(text));
    }

    [Fact]
    public void Records_that_lie_too_deep_fail_instead_of_ending_the_program()
    {
        var root = new Branch();
        for (int i = 0; i < 5_000; i++)
        {
            root = new Branch { Left = root };
        }

        // Small stacks, not huge records: every collection of garbage walks a deep stack, and all other tests wait for that.
        string text = "";
        // 256 << 10 is 256 KiB, too little for 5,000 nested branches; 64 << 20 is 64 MiB, enough
        // to write the text that the small stack then fails to read.
        Assert.IsType<InsufficientExecutionStackException>(WithStack(256 << 10, () => UtilDeepCopy.Serialize(root)));
        Assert.Null(WithStack(64 << 20, () => text = UtilDeepCopy.Serialize(root)));
        Assert.IsType<InsufficientExecutionStackException>(WithStack(256 << 10, () => UtilDeepCopy.Deserialize<Branch>(text)));

        static Exception? WithStack(int bytes, Action work)
        {
            Exception? failure = null;
            // The exception is caught inside the thread, since one that escaped would end the
            // process. Join makes sure that failure and text are set before they are read.
            var thread = new Thread(() => failure = Record.Exception(work), bytes);
            thread.Start();
            thread.Join();
            return failure;
        }
    }

    [Fact]
    public void Field_by_field_copies_are_whole_too()
    {
        var source = new Branch { Name = "a", Left = new Leaf { Name = "b", Numbers = [1, 2] } };
        var copy = UtilDeepCopy.DeepCopyByReflect(source);
        // Left is declared as Part, so the copier must go by the object's real class to keep
        // Numbers.
        var leaf = Assert.IsType<Leaf>(copy.Left);
        Assert.NotSame(source.Left, leaf);
        Assert.Equal("b", leaf.Name);
        Assert.Equal([1, 2], leaf.Numbers);
    }

    public abstract class Part
    {
        public string Name { get; set; } = "";
    }

    [StoredRecord]
    public sealed class Leaf : Part
    {
        public List<int> Numbers { get; set; } = [];

        public DayOfWeek Kind { get; set; }
    }

    [StoredRecord]
    public sealed class Branch : Part
    {
        public Part? Left { get; set; }

        public Part? Right { get; set; }

        public Part?[] All { get; set; } = [];

        /// <summary>
        /// Without a setter, a copy has to get its entries by some way other than assigning the
        /// property.
        /// </summary>
        public Dictionary<string, float> Weights { get; } = [];

        public int? Maybe { get; set; }
    }

    private sealed class Unmarked : Part;

    public sealed class Made : Part;
}
