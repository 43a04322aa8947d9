namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Xml.Linq;

/// <summary>Do the texts exist that templates show, and the pictures and sounds of figures and films?</summary>
internal sealed class NamesInScenery : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        Check("Templates", TextsOf);
        Check("Scenes", TextsOf);
        Check("Figures", OfFigure);
        Check("Films", OfFilm);

        void Check(string folder, Func<XElement, string, IEnumerable<(string Kind, string? Name)>> namesOf)
        {
            foreach (var (element, place) in context.Elements(folder))
            {
                foreach (var (kind, name) in namesOf(element, place.File).Where(found => !string.IsNullOrEmpty(found.Name)))
                {
                    context.Report.Errors(place, "", context.Assets.Need(kind, name!));
                }
            }
        }
    }

    private static IEnumerable<(string, string?)> TextsOf(XElement element, string file) => element.Attributes()
        .Where(attribute => attribute.Name.LocalName.Split('.')[^1].ToLowerInvariant() is "key" or "m_languagekey")
        .Select(attribute => ("text", (string?)attribute.Value));

    private static IEnumerable<(string, string?)> OfFilm(XElement element, string file) =>
        [("picture", (string?)element.Attribute("sprite")), ("figure", (string?)element.Attribute("plan"))];

    private static IEnumerable<(string, string?)> OfFigure(XElement element, string file)
    {
        string? name = (string?)element.Attribute("name");
        if (element.Name == "sound")
        {
            return [("sound", name)];
        }

        // A part's picture is named like the part and lies in the figure's set, unless it says otherwise.
        string? picture = (string?)element.Attribute("sprite") ?? (element.Name == "part" ? name : null);
        string set = (string?)element.Document!.Root!.Attribute("set") ?? Path.GetFileNameWithoutExtension(file);
        return [("picture", picture == null || picture.Contains('/') ? picture : $"{set}/{picture}")];
    }
}
