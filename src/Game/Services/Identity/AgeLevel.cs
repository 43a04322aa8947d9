namespace Dusmere.Game;

public enum AgeLevel
{
    Under8 = 0,
    Under16 = 1,
    Under18 = 2,
    Adult = 3,
}
