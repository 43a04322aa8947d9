/*
 * Walks the XML elements of templates, scenes, figures and films and reports names that lead to
 * nothing. Run gives each folder a function that turns an element into pairs of kind and name.
 * Sound keys are then sought in the SoundEffect rows, all other kinds among the assets.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Xml.Linq;

/// <summary>Do the texts and sounds exist that templates name, and the pictures and sounds of figures and films?</summary>
internal sealed class NamesInScenery : ICheck
{
    private const string SoundKey = "sound key";

    public void Run(ContentTables tables, BuildContext context)
    {
        Check("Templates", OfTemplate);
        Check("Scenes", OfTemplate);
        Check("Figures", OfFigure);
        Check("Films", OfFilm);

        void Check(string folder, Func<XElement, string, IEnumerable<(string Kind, string? Name)>> namesOf)
        {
            foreach (var (element, place) in context.Elements(folder))
            {
                // Empty names are dropped here, so the functions may give null for an attribute
                // that is absent or of no interest.
                foreach (var (kind, name) in namesOf(element, place.File).Where(found => !string.IsNullOrEmpty(found.Name)))
                {
                    context.Report.Errors(place, "", kind == SoundKey ? SoundRows.Need(tables, name!) : context.Assets.Need(kind, name!));
                }
            }
        }
    }

    /// <summary>
    /// Only the last part of an attribute's name counts, in lower case: "Label.TextKey" is read as
    /// "textkey". A plain "sound" is a key only on ClickSound and on elements whose names start
    /// with "Common.". The file is not needed here, but Check expects one signature.
    /// </summary>
    private static IEnumerable<(string, string?)> OfTemplate(XElement element, string file) => element.Attributes()
        .Select(attribute => attribute.Name.LocalName.Split('.')[^1].ToLowerInvariant() switch
        {
            "key" or "m_languagekey" or "titlekey" or "textkey" or "tipkey" => ("text", attribute.Value),
            "soundkey" or "soundclip" => (SoundKey, attribute.Value),
            "sound" when element.Name == "ClickSound" || element.Name.LocalName.StartsWith("Common.", StringComparison.Ordinal) =>
                (SoundKey, attribute.Value),
            _ => ("", (string?)null),
        });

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
        // Without a set on the root, the file's name serves: the part "head" in wolf.xml needs
        // "wolf/head". A picture with a slash already names its set and stays as it is.
        string set = (string?)element.Document!.Root!.Attribute("set") ?? Path.GetFileNameWithoutExtension(file);
        return [("picture", picture == null || picture.Contains('/') ? picture : $"{set}/{picture}")];
    }
}
