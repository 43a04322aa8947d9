/*
 * Reports missing assets that the game asks for by itself: a fixed list, and the templates named
 * by the TemplatePath attributes of its classes. Both go through context.Assets.Need, whose
 * messages are put behind the reason.
 */
namespace Dusmere.ContentBuilder;

using System.IO;
using System.Linq;
using System.Reflection;
using Dusmere.Game;

/// <summary>Has every window its template, and is there what the game shows in place of a missing picture?</summary>
internal sealed class RequiredAssets : ICheck
{
    private static readonly (string Folder, string Kind, string Name)[] Required =
    [
        ("Sprites", "picture", "CardPicture/zanquekapai"),
        ("Sprites", "picture", "Runes/zanquetubiao"),
        ("Sprites", "picture", "CardBuffIcons/ZombieBite"),
        ("Films", "film", "Newer"),
    ];

    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var (folder, kind, name) in Required)
        {
            context.Report.Errors(PlaceOf(folder, name), "the game needs it, but ", context.Assets.Need(kind, name));
        }

        foreach (var window in typeof(TemplatePath).Assembly.GetTypes())
        {
            // A class without the attribute gives an empty list and needs nothing.
            foreach (string path in window.GetCustomAttribute<TemplatePath>()?.path.Select(path => "UI/Prefab/" + path) ?? [])
            {
                context.Report.Errors(
                    PlaceOf("Templates", path + ".xml"), $"the class {window.Name} needs it, but ", context.Assets.Need("template", path));
            }
        }

        Place PlaceOf(string folder, string name) => new(Path.Combine(context.Content, folder, name), 1);
    }
}
