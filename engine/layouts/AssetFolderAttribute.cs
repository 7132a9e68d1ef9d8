namespace Korvane.Engine;

/// <summary>A layout gives this member's asset by its short name in a folder: <c>Icon parcel</c>.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AssetFolderAttribute(string folder) : Attribute
{
    public string Folder => folder;
}
