namespace Dusmere.ContentBuilder;

using System.Text.RegularExpressions;

/// <summary>Does each choice of cards in a battle have the text that asks for it?</summary>
internal sealed partial class ChoiceTexts : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var file in context.Code)
        {
            foreach (Match request in Request().Matches(file.Text))
            {
                foreach (Capture key in request.Groups["key"].Captures)
                {
                    context.Report.Errors(file.PlaceOf(request.Index), "", context.Assets.Need("text", key.Value));
                }
            }
        }
    }

    /// <summary>One key, or a choice of two. What follows a comma fills the text.</summary>
    [GeneratedRegex("""KeyedText GetDesc\(\) =>(?:[^;"]*(?:\(|\? |: )"(?<key>\w+)")+""")]
    private static partial Regex Request();
}
