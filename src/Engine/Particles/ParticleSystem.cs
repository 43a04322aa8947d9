namespace Dusmere.Engine;

using System;
using System.Numerics;
using SkiaSharp;

/// <summary>
/// Throws out small cut-outs: sparks, scraps, petals, dust. Lengths are the object's own units, so an effect grows with its
/// object. The same <see cref="Seed"/> gives the same picture.
/// </summary>
public sealed class ParticleSystem : Visual, IFrameHook
{
    private const float ToRadians = MathF.PI / 180;

    private Particle[] live = [];
    private int count;
    private float time;
    private float due;
    private uint drawn;
    private bool isBurstDue;
    private Vector3 lastPlace;
    private ParticleMesh? mesh;

    /// <summary>One of them is drawn for each particle; none at all gives plain paper scraps.</summary>
    public Sprite?[] Sprites { get; set; } = [];

    /// <summary>Seconds of a round.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Starts anew after each round.</summary>
    public bool Loops { get; set; }

    public float Delay { get; set; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; set; }

    /// <summary>Particles at the beginning of each round.</summary>
    public int Burst { get; set; }

    public int MaxCount { get; set; } = 200;

    public FloatRange Life { get; set; } = 1;

    public FloatRange Speed { get; set; } = 1;

    /// <summary>Width of a particle; the height follows its sprite.</summary>
    public FloatRange Size { get; set; } = 0.2f;

    /// <summary>Turn at the beginning, in degrees.</summary>
    public FloatRange Turn { get; set; }

    /// <summary>Degrees a second.</summary>
    public FloatRange Spin { get; set; }

    public EmitterShape Shape { get; set; }

    /// <summary>Width and height of the shape.</summary>
    public Vector2 ShapeSize { get; set; }

    /// <summary>Direction of flight in degrees: 0 right, 90 up.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>Opening of the cone around the direction, in degrees.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>Change of speed a second.</summary>
    public Vector3 Gravity { get; set; }

    /// <summary>Part of the speed that the air takes in a second.</summary>
    public float Drag { get; set; }

    /// <summary>How much a particle tumbles and sways like falling paper, 0 to 1.</summary>
    public float Flutter { get; set; }

    /// <summary>Colours over a particle's life, evenly spaced.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>Factors of its size over its life, evenly spaced.</summary>
    public float[] Sizes { get; set; } = [];

    /// <summary>Particles stay behind in the world when the object moves.</summary>
    public bool LeavesBehind { get; set; }

    /// <summary>Factor of its own time.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Plays whenever its object is shown.</summary>
    public bool PlaysWhenShown { get; set; } = true;

    public uint Seed { get; set; }

    /// <summary>Cut off by the masks of its canvas: for effects inside lists.</summary>
    public bool TakesMasks { get; set; }

    public override bool IsClipped => TakesMasks;

    /// <summary>Throws out particles, or still has live ones.</summary>
    public bool IsPlaying => IsEmitting || count > 0;

    public bool IsEmitting { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>The live particles, to read and to change.</summary>
    public Span<Particle> Particles => live.AsSpan(0, count);

    /// <summary>Starts from the beginning, by default with all systems below.</summary>
    public void Play(bool withChildren = true) => Each(withChildren, static system =>
    {
        system.count = 0;
        system.time = -system.Delay;
        system.due = 0;
        system.drawn = 0;
        system.isBurstDue = true;
        system.IsEmitting = true;
        system.IsPaused = false;
        system.lastPlace = system.Object.Position;
    });

    /// <summary>Throws out no more; what flies goes on to its end.</summary>
    public void Stop(bool withChildren = true) => Each(withChildren, static system => system.IsEmitting = false);

    public void Clear(bool withChildren = true) => Each(withChildren, static system => system.count = 0);

    public void Pause(bool withChildren = true) => Each(withChildren, static system => system.IsPaused = true);

    /// <summary>Throws out some particles at once.</summary>
    public void Emit(int number)
    {
        for (int i = 0; i < number; i++)
        {
            Emit(Object.Position);
        }
    }

    public void OnFrame()
    {
        if (!IsPaused)
        {
            Advance(Object.Loop.Clock.Delta * TimeScale);
        }
    }

    /// <summary>Lets its time pass.</summary>
    public void Advance(float seconds)
    {
        Move(seconds);
        if (!IsEmitting)
        {
            return;
        }

        time += seconds;
        if (time < 0)
        {
            return;
        }

        var place = Object.Position;
        float share = Quality.Current.Preset.Particles;
        if (isBurstDue)
        {
            isBurstDue = false;
            Emit(Burst > 1 ? (int)MathF.Ceiling(Burst * share) : Burst);
        }

        due += Rate * share * MathF.Min(seconds, time);
        int number = (int)due;
        due -= number;
        for (int i = 0; i < number; i++)
        {
            // Spread along the way of this frame, so that quick emitters leave no clumps.
            Emit(Vector3.Lerp(lastPlace, place, (i + 1f) / number));
        }

        lastPlace = place;
        if (time >= Duration)
        {
            time = Loops && Duration > 0 ? time % Duration : time;
            isBurstDue = Loops;
            IsEmitting = Loops;
        }
    }

    public override void Draw(SKCanvas canvas, float groupAlpha)
    {
        // Drawn through the camera's lens: each particle has a place of its own.
    }

    internal override void DrawThrough(SKCanvas canvas, in Lens lens, in SKMatrix place, float groupAlpha)
    {
        if (count > 0)
        {
            mesh ??= new ParticleMesh();
            mesh.Draw(canvas, this, lens, groupAlpha);
        }
    }

    internal override void Mark(ScreenMarks marks, in Lens lens)
    {
        if (count > 0)
        {
            mesh ??= new ParticleMesh();
            mesh.Mark(marks, this, lens);
        }
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysWhenShown)
        {
            Play(withChildren: false);
        }
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        count = 0;
        IsEmitting = false;
    }

    private void Each(bool withChildren, Action<ParticleSystem> act)
    {
        if (!withChildren)
        {
            act(this);
            return;
        }

        foreach (var system in Object.GetAllBelow<ParticleSystem>(includeHidden: true))
        {
            act(system);
        }
    }

    private void Move(float seconds)
    {
        float keep = MathF.Max(0, 1 - (Drag * seconds));
        for (int i = 0; i < count; i++)
        {
            ref var particle = ref live[i];
            particle.Life -= seconds;
            if (particle.Life <= 0)
            {
                live[i--] = live[--count];
                continue;
            }

            particle.Velocity = (particle.Velocity + (Gravity * seconds)) * keep;
            particle.Position += particle.Velocity * seconds;
            particle.Rotation += particle.Spin * seconds;
            if (Flutter > 0)
            {
                float sway = MathF.Cos(((particle.StartLife - particle.Life) * 5) + particle.Seed);
                particle.Position.X += sway * Flutter * particle.Size * 3 * seconds;
            }
        }
    }

    private void Emit(Vector3 from)
    {
        if (count >= MaxCount)
        {
            return;
        }

        if (live.Length < MaxCount)
        {
            Array.Resize(ref live, MaxCount);
        }

        uint number = (Seed * 7919) + drawn++;
        var start = new Vector3(Place(Draw(number, 0), Draw(number, 1)), 0);
        float angle = (Direction + (Spread * (Draw(number, 2) - 0.5f))) * ToRadians;
        var velocity = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * Speed.At(Draw(number, 3));
        float size = Size.At(Draw(number, 4));
        if (LeavesBehind)
        {
            ref readonly var world = ref Object.World;
            start = Vector3.TransformNormal(start, world) + from;
            velocity = Vector3.TransformNormal(velocity, world);
            size *= Object.WorldScale.X;
        }

        float life = Life.At(Draw(number, 5));
        live[count++] = new Particle
        {
            Position = start,
            Velocity = velocity,
            Size = size,
            Rotation = Turn.At(Draw(number, 6)),
            Spin = Spin.At(Draw(number, 7)),
            StartLife = life,
            Life = life,
            Seed = number,
        };
    }

    private Vector2 Place(float a, float b)
    {
        (float sin, float cos) = MathF.SinCos(a * MathF.Tau);
        return Shape switch
        {
            EmitterShape.Disc => new Vector2(cos, sin) * ShapeSize / 2 * MathF.Sqrt(b),
            EmitterShape.Ring => new Vector2(cos, sin) * ShapeSize / 2,
            EmitterShape.Box => new Vector2(a - 0.5f, b - 0.5f) * ShapeSize,
            _ => Vector2.Zero,
        };
    }

    /// <summary>The same number from 0 to 1 for the same particle and purpose.</summary>
    private static float Draw(uint number, uint purpose) => (Noise.At((number * 16) + purpose) + 1) / 2;
}
