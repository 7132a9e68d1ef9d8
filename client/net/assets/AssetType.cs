namespace Thandry.Services.Assets;

/// <summary>What a path stands for. <see cref="None"/> is a plain file of the content server.</summary>
public enum AssetType { None, AssetInBundle, SceneInBundle, Bundle, RawAsset, ScrambledAsset }
