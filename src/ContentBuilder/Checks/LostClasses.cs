/*
 * Searches the game's assembly by reflection for classes that their users could not find. Run
 * makes three passes: rule classes without an attribute, prompts without a window, and prompt
 * windows without a sample. Each pass hands its types to Tell, which reports an error at the place
 * where PlaceOf finds the class declared in the source.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Game;

/// <summary>Is every class found by what looks for it: a rule by its word, a prompt by its window, and that window by its sample?</summary>
internal sealed class LostClasses : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        var classes = Array.FindAll(typeof(Prompt).Assembly.GetTypes(), static type => !type.IsAbstract);
        // An XAttribute that derives from RuleAttribute<R> gives the pair X and R, so a new family
        // is checked as soon as its attribute exists.
        foreach (var (attribute, rule) in Families(classes))
        {
            // With inherit: false every class must carry its own word; one on its base class
            // doesn't count.
            Tell(
                classes.Where(type => type.IsAssignableTo(rule) && !type.IsDefined(typeof(RuleAttribute), inherit: false)),
                _ => $"no table can name this class: it needs its word, [{attribute}(\"Word\", \"form\")]");
        }

        var stage = new ScreenRunStage();
        Tell(
            classes.Where(type => type.IsAssignableTo(typeof(Prompt)) && stage.WindowOf(type) is null),
            static prompt => $"no window shows this prompt: a class PromptWindow<{prompt}> or one that derives from it");
        Tell(
            WindowSamples.Unfilled().Where(static type => Is(type, typeof(PromptWindow<>))),
            static window => $"this window has no sample, which opens it for --window and for the tests: a class PromptSample<{window}>");

        void Tell(IEnumerable<Type> lost, Func<string, string> whatIsMissing)
        {
            foreach (string name in lost.Select(static type => type.Name))
            {
                context.Report.Error(PlaceOf(name, context), whatIsMissing(name));
            }
        }
    }

    /// <summary>
    /// The first source text that has "class" and the whole name wins. If none has it, the error
    /// points to the content folder, so that it is still told.
    /// </summary>
    private static Place PlaceOf(string name, BuildContext context)
    {
        var declaration = new Regex($@"\bclass {name}\b");
        return context.Code.Where(file => declaration.IsMatch(file.Text))
            .Select(file => file.PlaceOf(declaration.Match(file.Text).Index)).FirstOrDefault(new Place(context.Content, 1));
    }

    /// <summary>
    /// Walks up the base types, because IsAssignableTo doesn't match a closed type such as
    /// PromptWindow&lt;P&gt; with the open PromptWindow&lt;&gt;.
    /// </summary>
    private static bool Is(Type? type, Type family) =>
        type is not null && ((type.IsGenericType && type.GetGenericTypeDefinition() == family) || Is(type.BaseType, family));

    /// <summary>Each attribute that files classes, and what they derive from.</summary>
    private static IEnumerable<(string Attribute, Type Rule)> Families(Type[] classes) =>
        from type in classes
        where Is(type, typeof(RuleAttribute<>))
        select (type.Name.Replace("Attribute", "", StringComparison.Ordinal), type.BaseType!.GenericTypeArguments[0]);
}
