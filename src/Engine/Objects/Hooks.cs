namespace Dusmere.Engine;

/// <summary>Called once a drawn frame while the component is switched on.</summary>
public interface IFrameHook
{
    void OnFrame();
}

/// <summary>Called once a drawn frame after all frame hooks, tweens and routines.</summary>
public interface ILateFrameHook
{
    void OnLateFrame();
}

/// <summary>Called for every 0.02 s of game time.</summary>
public interface IFixedStepHook
{
    void OnFixedStep();
}
