using zorva.framework.map;

namespace map;

/// <summary>A preset of a map.</summary>
public class Stage : ZvStage;
