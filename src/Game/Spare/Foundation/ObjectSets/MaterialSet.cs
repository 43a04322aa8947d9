/*
 * Files materials under their Name; unnamed ones are skipped and later duplicates win.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public sealed class MaterialSet : ObjectSet<Material, MaterialSet>
{
    protected override string NameOf(Material item) => item.Name;
}
