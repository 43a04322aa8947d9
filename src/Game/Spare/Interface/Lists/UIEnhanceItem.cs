namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>One thing of a row that is turned like a carousel: the middle one is bright and in front.</summary>
public sealed class UIEnhanceItem : Component, IInterfaceElement
{
    public void SetItemDepth(float depthCurveValue, int itemCount) => Object.SiblingIndex = (int)(depthCurveValue * itemCount);

    public void SetSelectState(bool isCenter)
    {
        if (Get<Image>() is { } image)
        {
            image.Color = isCenter ? Color.White : new Color(0.5f, 0.5f, 0.5f);
        }
    }
}
