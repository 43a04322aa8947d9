namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>A monster in its photo corners; only its shadow until it has been met.</summary>
public sealed class MonsterBookItemView : Component, IInterfaceElement
{
    public Image ImgMonster { get; set; } = null!;

    public Label TextName { get; set; } = null!;

    public void ShowMonster(MonsterConfig monster, bool isUnlock)
    {
        ImgMonster.ShowInBook(monster.GetSprite(), isUnlock);
        TextName.Text = monster.NameCH();
    }
}
