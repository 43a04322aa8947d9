namespace Dusmere.Game;

/// <summary>Icons within texts; the names are those of the sprites.</summary>
public enum AttributeIconType
{
    Gold,
    Exp,
    HeroLV,
    Ap,
    Mp,
    Hp,
    jianqi,
    lvse,
    zise,
    fuchou,
    lanse,
    heise,
    moqi,
    hongse,
    MaxHp,
    yongqi,
    shouhu,
    zhihui,
    CardDraw,
    StarDust,
    lingneng,
    qijiyaoshi,
    yaoshi,
    qijiyaoshisuipian,
    Meteor,
}
