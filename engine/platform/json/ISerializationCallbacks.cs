namespace Korvane.Engine;

/// <summary>Lets a record prepare its fields before it is written, and derive values once they are read (children first).</summary>
public interface ISerializationCallbacks
{
    void OnBeforeSerialize() { }

    void OnAfterDeserialize() { }
}
