namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Pictures that cover whole surfaces; kept apart from the sprites, so that both may use the same names.</summary>
public sealed class TextureSet : ObjectSet<Sprite, TextureSet>
{
    protected override string NameOf(Sprite item) => item.Name;
}
