namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using YamlDotNet.Core;
using YamlDotNet.Core.Events;

/// <summary>Reads a YAML file into maps and cells that know their lines. Texts are taken as they stand.</summary>
internal sealed class YamlFile(string path, Report report)
{
    /// <summary>The entries of the file's top level, in order.</summary>
    public IReadOnlyList<YamlEntry> Read()
    {
        try
        {
            using var text = new StreamReader(path);
            var parser = new Parser(text);
            parser.Consume<StreamStart>();
            if (parser.Accept<StreamEnd>(out _))
            {
                return [];
            }

            parser.Consume<DocumentStart>();
            var root = ReadNode(parser);
            if (root.Entries != null)
            {
                return root.Entries;
            }

            if (root.Text != "")
            {
                report.Error(root.Place, "a table is written as \"key: columns\"");
            }
        }
        catch (YamlException failure)
        {
            report.Error(new Place(path, (int)failure.Start.Line), failure.Message);
        }

        return [];
    }

    private YamlEntry ReadNode(IParser parser, string key = "", Place? keyPlace = null)
    {
        var next = parser.Current ?? throw new InvalidDataException(path);
        var place = keyPlace ?? PlaceOf(next);
        if (parser.TryConsume<MappingStart>(out _))
        {
            var entries = new List<YamlEntry>();
            while (!parser.TryConsume<MappingEnd>(out _))
            {
                var name = parser.Consume<Scalar>();
                entries.Add(ReadNode(parser, name.Value, PlaceOf(name)));
            }

            return new YamlEntry(key, place, null, entries, null);
        }

        if (parser.TryConsume<SequenceStart>(out _))
        {
            var items = new List<YamlEntry>();
            while (!parser.TryConsume<SequenceEnd>(out _))
            {
                items.Add(ReadNode(parser));
            }

            return new YamlEntry(key, place, null, null, items);
        }

        var scalar = parser.Consume<Scalar>();
        bool isAbsent = scalar is { Value: "~", Style: ScalarStyle.Plain };
        return new YamlEntry(key, place, isAbsent ? null : scalar.Value, null, null);
    }

    private Place PlaceOf(ParsingEvent part) => new(path, (int)part.Start.Line);
}

/// <summary>A key with its value: a text, named entries, or a list.</summary>
internal sealed record YamlEntry(string Key, Place Place, string? Text, IReadOnlyList<YamlEntry>? Entries, IReadOnlyList<YamlEntry>? Items);
