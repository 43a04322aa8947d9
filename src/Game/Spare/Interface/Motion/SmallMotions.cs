namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Shakes its object once, when it is first shown.</summary>
public sealed class ShakeUI : Component, IInterfaceElement
{
    protected override void OnStarted() => Object.ShakeTurn(50, 0.8f, 5, 10);
}

/// <summary>Lets an image and the light behind it appear after a while.</summary>
public sealed class UIDelayAppear : Component, IInterfaceElement
{
    public float delayTime { get; set; }

    public float AppeearTime { get; set; } = 0.3f;

    public Image? BackLight { get; set; }

    protected override void OnStarted() => StartRoutine(Appear());

    private IEnumerator<Wait> Appear()
    {
        yield return Wait.Seconds(delayTime);
        if (Get<Image>() is { } image)
        {
            image.Enabled = true;
            image.ColorTo(Color.White, AppeearTime);
            BackLight?.ColorTo(Color.White, AppeearTime);
        }
    }
}

/// <summary>Drifts along its own up.</summary>
public sealed class UIforward : Component, IFrameHook
{
    public float speed { get; set; } = 10;

    public void OnFrame() => Object.LocalPosition += Vector3.Transform(Vector3.UnitY, Object.LocalRotation) * (speed * Time.Delta);
}

/// <summary>Keeps its face to the main camera.</summary>
public sealed class Firelookatcam : Component, IFrameHook
{
    public void OnFrame()
    {
        if (Camera.Main is { } camera)
        {
            Object.LookAt(camera.Object.Position);
        }
    }
}

/// <summary>Shows pictures one after another.</summary>
public sealed class Fire_Frame : Component, IFrameHook, IInterfaceElement
{
    private float animTimer;
    private int frameIndex;

    /// <summary>Pictures a second.</summary>
    public float animSpeed { get; set; } = 10;

    public Image? img_self { get; set; }

    public List<Sprite> SpriteArray { get; set; } = [];

    public void OnFrame()
    {
        float interval = 1 / animSpeed;
        animTimer += Time.Delta;
        if (animTimer > interval && SpriteArray.Count > 0 && img_self is not null)
        {
            animTimer -= interval;
            frameIndex = (frameIndex + 1) % SpriteArray.Count;
            img_self.Sprite = SpriteArray[frameIndex];
        }
    }
}

/// <summary>Hides an object as soon as its scene starts.</summary>
public sealed class HideObjectAtStart : Component
{
    public SceneObject? gObj { get; set; }

    protected override void OnStarted() => gObj.OrNone()?.SetActive(false);
}
