namespace Dusmere.Game;

using System;
using Dusmere.Engine;

public sealed partial class MonsterPrefabManager
{
    /// <summary>A monster's figure, without holding up the frame: a worker reads the pictures first.</summary>
    public void GetMonsterPrefabAsync(int monsterID, Action<FigurePlan?> afterLoadAsync) =>
        SpriteSets.Current.Preload(Set, () => afterLoadAsync(GetMonsterPrefab(monsterID)));
}
