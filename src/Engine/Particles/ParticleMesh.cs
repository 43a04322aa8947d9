/*
 * Turns the live particles of a system into coloured, textured quads in screen coordinates and
 * draws them. Both Draw and Mark first call Lay, which sizes the shared arrays and fills four
 * corners, sources and colours per particle; what follows reads those arrays, so they hold good
 * only for the latest Lay. Draw then sends the whole mesh at once or, for small looping systems,
 * paints each quad by itself. Mark reports the screen area that each quad may cover.
 */
namespace Dusmere.Engine;

using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

/// <summary>Draws all particles of a system in one go, as pictures on small quads.</summary>
internal sealed class ParticleMesh
{
    /// <summary>
    /// Both the smallest number of quads the arrays hold and the largest count that a looping
    /// system draws one by one.
    /// </summary>
    private const int LeastRoom = 16;

    // Goes with its image.
    private static readonly ConditionalWeakTable<SKImage, SKShader> Shaders = [];

    private readonly SKPaint paint = new() { Color = SKColors.White };
    private SKPoint[] corners = [];
    private SKPoint[] sources = [];
    private SKColor[] colors = [];
    private ushort[] indices = [];

    public void Draw(SKCanvas canvas, ParticleSystem system, in Lens lens, float alpha)
    {
        // Needed on both paths: DrawOneByOne takes its corners and tints from the arrays filled
        // here.
        var image = Lay(system, lens, alpha);
        if (system.Loops && system.Particles.Length <= LeastRoom)
        {
            DrawOneByOne(canvas, system);
            return;
        }

        paint.Shader = image is null
            ? null
            : Shaders.GetValue(image, static of => of.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Painter.Reduced));
        // The lens has already put the corners in screen coordinates, so a matrix left on the
        // canvas would move them twice.
        canvas.ResetMatrix();
        canvas.DrawVertices(SKVertexMode.Triangles, corners, image is null ? null : sources, colors, SKBlendMode.Modulate, indices, paint);
        paint.Shader = null;
    }

    public void Mark(ScreenMarks marks, ParticleSystem system, in Lens lens)
    {
        // Only the corners matter here, so the alpha is arbitrary.
        Lay(system, lens, 1);
        for (int i = 0; i < system.Particles.Length * 4; i += 4)
        {
            // However a quad is turned, it stays within the circle around its diagonal.
            float radius = SKPoint.Distance(corners[i], corners[i + 2]) / 2;
            var twice = corners[i] + corners[i + 2];
            marks.AddOnScreen(SKRect.Create((twice.X / 2) - radius, (twice.Y / 2) - radius, 2 * radius, 2 * radius), marks.Moving);
        }
    }

    /// <summary>A mesh leaves a little garbage each time, which the few particles that drift on a resting screen shall not.</summary>
    private void DrawOneByOne(SKCanvas canvas, ParticleSystem system)
    {
        var sprites = system.Sprites;
        var whole = SKRect.Create(1, 1);
        for (int i = 0; i < system.Particles.Length; i++)
        {
            (var origin, var tint) = (corners[i * 4], colors[i * 4]);
            (var across, var down) = (corners[(i * 4) + 1] - origin, corners[(i * 4) + 3] - origin);
            // Maps the unit square onto the quad: (0,0) to corner 0, (1,0) to corner 1, (0,1) to
            // corner 3. A hidden quad has equal corners, so its square shrinks to nothing.
            canvas.SetMatrix(new SKMatrix(across.X, down.X, origin.X, across.Y, down.Y, origin.Y, 0, 0, 1));
            var color = new Color(tint.Red / 255f, tint.Green / 255f, tint.Blue / 255f, tint.Alpha / 255f);
            if (sprites.Length == 0)
            {
                canvas.DrawRect(whole, Painter.Current.Fill(color));
            }
            else
            {
                // Must pick by the same rule as Lay, whose quad has the proportions of that
                // sprite.
                canvas.DrawSprite(sprites[system.Particles[i].Seed % (uint)sprites.Length], whole, Painter.Current.For(color));
            }
        }
    }

    /// <summary>Fills in the quads; gives the image that they show.</summary>
    private SKImage? Lay(ParticleSystem system, in Lens lens, float alpha)
    {
        var particles = system.Particles;
        Prepare(particles.Length);
        bool isOwn = !system.LeavesBehind;
        ref readonly var world = ref system.Object.World;
        // Particles left behind took on the object's scale when they were emitted; scaling them
        // here again would count it twice.
        float unit = isOwn ? new Vector3(world.M11, world.M12, world.M13).Length() : 1;
        var sprites = system.Sprites;
        SKImage? image = null;
        for (int i = 0; i < particles.Length; i++)
        {
            ref var particle = ref particles[i];
            var sprite = sprites.Length == 0 ? null : sprites[particle.Seed % (uint)sprites.Length];
            var place = isOwn ? Vector3.Transform(particle.Position, world) : particle.Position;
            if (sprite is { IsDestroyed: true } || !lens.TrySee(place, out var point, out float zoom))
            {
                // The quad keeps its slot, so that particle i and corners from i * 4 on stay
                // matched.
                Hide(i);
                continue;
            }

            // Several sprites are drawn in one go from their common sheet; a single one need not bring that along.
            (var picture, var source) = sprite is null ? default : sprites.Length == 1 ? sprite.Smallest : (sprite.Image, sprite.Source);
            // The mesh has one shader, so the first visible sprite decides the picture and the
            // others must lie on the same one.
            image ??= picture;
            float age = particle.Progress;
            var color = system.Color * Along(system.Colors, age);
            float width = particle.Size * unit * zoom * Along(system.Sizes, age);
            float height = sprite is null ? width * 0.7f : width * sprite.Height / sprite.Width;
            float shade = 1;
            if (system.Flutter > 0)
            {
                // A scrap that turns over shows its narrow side, then its darker back.
                float turn = MathF.Cos(((particle.StartLife - particle.Life) * (4 + (particle.Seed % 5))) + particle.Seed);
                // With Flutter 0.5 and a turn of -0.5 the height falls to 0.75 of itself, and the
                // darker shade applies.
                height *= 1 - (system.Flutter * (1 - MathF.Abs(turn)));
                shade = turn < 0 ? 0.82f : 1;
            }

            colors[i * 4] = colors[(i * 4) + 1] = colors[(i * 4) + 2] = colors[(i * 4) + 3] =
                new Color(color.R * shade, color.G * shade, color.B * shade, color.A * alpha).ToPixel();
            SetCorners(i, point, width / 2, height / 2, particle.Rotation * (MathF.PI / 180));
            SetSource(i, source);
        }

        // Quads beyond the live count may still hold particles of an earlier frame, and would be
        // drawn with the rest.
        for (int i = particles.Length; i < corners.Length / 4; i++)
        {
            Hide(i);
        }

        return image;
    }

    private static Color Along(Color[] steps, float age)
    {
        if (steps.Length < 2)
        {
            return steps.Length == 0 ? Color.White : steps[0];
        }

        // Three steps at age 0.75 give 1.5: halfway between the second and third.
        float at = age * (steps.Length - 1);
        // At age 1 the index would be the last step, with none after it; the cap makes the blend
        // end exactly on that last step.
        int from = Math.Min((int)at, steps.Length - 2);
        return Color.Lerp(steps[from], steps[from + 1], at - from);
    }

    private static float Along(float[] steps, float age)
    {
        if (steps.Length < 2)
        {
            return steps.Length == 0 ? 1 : steps[0];
        }

        float at = age * (steps.Length - 1);
        int from = Math.Min((int)at, steps.Length - 2);
        return float.Lerp(steps[from], steps[from + 1], at - from);
    }

    /// <summary>The arrays are drawn whole: they keep some room, and unused quads have no size.</summary>
    private void Prepare(int count)
    {
        int room = corners.Length / 4;
        // Shrinks only below a quarter of the room, so a count that wavers does not make new
        // arrays each frame: 64 quads stay for 16 particles, but 15 bring them down to 16.
        if (count <= room && (count >= room / 4 || room == LeastRoom))
        {
            return;
        }

        room = LeastRoom;
        while (room < count)
        {
            room *= 2;
        }

        // Indices are 16 bits wide: 16383 quads end at index 65531, which still fits.
        room = Math.Min(room, ushort.MaxValue / 4);
        corners = new SKPoint[room * 4];
        sources = new SKPoint[room * 4];
        colors = new SKColor[room * 4];
        indices = new ushort[room * 6];
        for (int i = 0; i < room; i++)
        {
            // Two triangles that share the diagonal from corner 0 to 2; the second quad gets 4, 5,
            // 6, 4, 6, 7.
            ReadOnlySpan<int> quad = [0, 1, 2, 0, 2, 3];
            for (int j = 0; j < 6; j++)
            {
                indices[(i * 6) + j] = (ushort)((i * 4) + quad[j]);
            }
        }
    }

    private void Hide(int i) => corners.AsSpan(i * 4, 4).Clear();

    private void SetCorners(int i, Vector2 middle, float halfWidth, float halfHeight, float turn)
    {
        (float sin, float cos) = MathF.SinCos(turn);
        // Half the width and half the height as turned arrows. Screen y runs down, hence the
        // minus: a positive turn goes counterclockwise.
        var x = new Vector2(cos * halfWidth, -sin * halfWidth);
        var y = new Vector2(sin * halfHeight, cos * halfHeight);
        // Unturned, the order is top left, top right, bottom right, bottom left. SetSource, the
        // indices and DrawOneByOne rely on it.
        Set(0, middle - x - y);
        Set(1, middle + x - y);
        Set(2, middle + x + y);
        Set(3, middle - x + y);

        void Set(int corner, Vector2 point) => corners[(i * 4) + corner] = new SKPoint(point.X, point.Y);
    }

    private void SetSource(int i, SKRect source)
    {
        sources[i * 4] = new SKPoint(source.Left, source.Top);
        sources[(i * 4) + 1] = new SKPoint(source.Right, source.Top);
        sources[(i * 4) + 2] = new SKPoint(source.Right, source.Bottom);
        sources[(i * 4) + 3] = new SKPoint(source.Left, source.Bottom);
    }
}
