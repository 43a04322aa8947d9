namespace Dusmere.Engine;

/// <summary>Something made from content and known by a name: templates write the name, copies share the thing itself.</summary>
public interface IAsset
{
}
