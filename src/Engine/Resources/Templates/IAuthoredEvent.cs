namespace Dusmere.Engine;

using System;

/// <summary>An event that keeps what templates wired apart from what code added.</summary>
internal interface IAuthoredEvent
{
    void AddAuthored(object target, Delegate call);

    /// <summary>Takes over the template's wiring of a copied event, with targets inside the copy.</summary>
    void CopyAuthored(IAuthoredEvent source, CopyMap map);
}
