namespace Dusmere.ContentBuilder;

/// <summary>One question about the content. A new question is a new class: it is found by itself.</summary>
internal interface ICheck
{
    void Run(ContentTables tables, BuildContext context);
}
