namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class CardFace
{
    /// <summary>A masked card is a black shape: it is not known yet.</summary>
    public void SetMasked(bool isMasked)
    {
        Object.GetAllBelow<Image>(includeHidden: true).ForEach(image => image.Color = isMasked ? Color.Black : Color.White);
        Object.GetAllBelow<Label>(includeHidden: true).ForEach(label => label.Enabled = !isMasked);
    }
}
