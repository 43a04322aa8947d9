namespace Dusmere.Game;

/// <summary>A comparison by its word in the table; one that nobody knows never holds.</summary>
public readonly struct RandomEventConditionOperator(string word)
{
    private readonly string word = word.ToUpperInvariant();

    public bool Check(int src, int condition) => word switch
    {
        "LESSTHAN" => src < condition,
        "LESSEQUAL" => src <= condition,
        "EQUAL" => src == condition,
        "MOREREQUAL" => src >= condition,
        "MORETHAN" => src > condition,
        _ => false,
    };
}
