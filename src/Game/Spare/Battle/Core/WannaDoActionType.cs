namespace Dusmere.ProtoConfig;

/// <summary>Actions that the action table can forbid.</summary>
public enum WannaDoActionType
{
    DrawCard = 0,
    PlayACard = 1,
}
