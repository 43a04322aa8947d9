namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.IO;
using System.Xml;

/// <summary>One element of a template as it is written, with its place in the file.</summary>
public sealed class TemplateElement(string name, string file, int line)
{
    public string Name { get; } = name;

    public string File { get; } = file;

    public int Line { get; } = line;

    public List<TemplateValue> Attributes { get; } = [];

    public List<TemplateElement> Children { get; } = [];

    /// <summary>
    /// An element with a name, or one made from another template, is an object; any other is a further component of the object around it.
    /// </summary>
    public bool IsObject => IsTemplate || Find("name") is not null;

    /// <summary>"Common.Panel" stands for the template "Common/Panel".</summary>
    public bool IsTemplate => Name.Contains('.', StringComparison.Ordinal);

    /// <summary>Reads a template without looking at what it means.</summary>
    public static TemplateElement? Parse(TemplateFile source, ICollection<TemplateProblem> problems)
    {
        string file = source.Path;
        var settings = new XmlReaderSettings { IgnoreComments = true, IgnoreWhitespace = true, IgnoreProcessingInstructions = true };
        using var reader = XmlReader.Create(new StringReader(source.Text), settings);
        var place = (IXmlLineInfo)reader;
        TemplateElement? root = null;
        var open = new Stack<TemplateElement>();
        try
        {
            while (reader.Read())
            {
                switch (reader.NodeType)
                {
                    case XmlNodeType.Element:
                        var element = new TemplateElement(reader.Name, file, place.LineNumber);
                        if (open.TryPeek(out var above))
                        {
                            above.Children.Add(element);
                        }

                        root ??= element;
                        bool isEmpty = reader.IsEmptyElement;
                        while (reader.MoveToNextAttribute())
                        {
                            element.Attributes.Add(new TemplateValue(reader.Name, reader.Value, file, place.LineNumber));
                        }

                        if (!isEmpty)
                        {
                            open.Push(element);
                        }

                        break;
                    case XmlNodeType.EndElement:
                        open.Pop();
                        break;
                    case XmlNodeType.Text:
                    case XmlNodeType.CDATA:
                        problems.Add(new TemplateProblem(file, place.LineNumber, "Text has no place here: write it in an attribute."));
                        break;
                }
            }
        }
        catch (XmlException failure)
        {
            problems.Add(new TemplateProblem(file, failure.LineNumber, failure.Message));
            return null;
        }

        return root;
    }

    public TemplateValue? Find(string attribute)
    {
        foreach (var value in Attributes)
        {
            if (value.Name == attribute)
            {
                return value;
            }
        }

        return null;
    }
}

/// <summary>One attribute as it is written.</summary>
public sealed record TemplateValue(string Name, string Text, string File, int Line);
