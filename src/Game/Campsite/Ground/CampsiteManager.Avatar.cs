namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

public sealed partial class CampsiteManager
{
    /// <summary>Size of the hero among the houses.</summary>
    public float AvatarSize { get; set; } = 1;

    /// <summary>The hero's figure on the ground.</summary>
    public SceneObject? Player { get; private set; }

    public CampsitePlayerAgent? Agent { get; private set; }

    public CampsiteMapdata CampMapdata { get; } = new();

    public void SetPlayerPos(CampsiteNode? node)
    {
        if (node is not null)
        {
            CampMapdata.PlayerPosX = node.SignX;
            CampMapdata.PlayerPosY = node.SignY;
            CampMapdata.PlayerNode = node;
        }
    }

    /// <summary>Shows the current job's hero where the last one stood.</summary>
    public void UpdateAppearence() => CreateAvatar(CampMapdata.PlayerNode);

    /// <summary>Takes over the hero that was chosen at the altar; the figure shown there goes.</summary>
    public void ChangePlayerModel(SceneObject? shown)
    {
        UpdateAppearence();
        HeroFigures.ChangePlaces(shown, Player);
        shown.OrNone()?.Destroy(HeroFigures.FoldTime);
    }

    private void CreateAvatar(CampsiteNode? node)
    {
        // A walk ends with its walker.
        Player?.Destroy();
        CloseYuanDiTrigger = false;
        if (node is null)
        {
            return;
        }

        Player = HeroFigures.Make(Accounts.CurrentJob, Object);
        Player.Position = node.Object.Position;
        Player.LocalScale = new Vector3(AvatarSize);
        Agent = Player.Add<CampsitePlayerAgent>();
        SetPlayerPos(node);
    }
}
