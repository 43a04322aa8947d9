/*
 * Files sprites under their Name, in a map apart from TextureSet's.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public sealed class SpriteSet : ObjectSet<Sprite, SpriteSet>
{
    protected override string NameOf(Sprite item) => item.Name;
}
