/*
 * Runs a new SpriteBuilder as a build step, with the builder's fingerprint as code and the files
 * of "Sprites" as inputs.
 */
namespace Dusmere.ContentBuilder.Art;

using System.Collections.Generic;

/// <summary>Draws the sprite sets.</summary>
internal sealed class SpritesStep : BuildStep
{
    protected override string Code => SpriteBuilder.Code;

    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Sprites");

    public override void Run(BuildContext context) => new SpriteBuilder(context).Run();
}
